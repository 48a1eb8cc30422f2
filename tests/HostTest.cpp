/*
 * Checks what the desktop host does for the game: it answers static calls, tells the local time,
 * plays rewarded videos and requests web pages. The video tests need the stage from GameTest,
 * because the videos advance with play(). Their listener appends one word per callback to a single
 * string, so a comparison checks the order of the callbacks as well as their number. The web test
 * plays the server itself, on a loopback socket.
 */
#include <netinet/in.h>
#include <sys/socket.h>

#include "host/DesktopPlatform.h"
#include "tests/GameTest.h"

namespace {

TEST(HostTest, AnswersCallsToTheHostActivity) {
  unsetenv("TWENTY_TABLES_UPDATE");  // in case the developer has set it
  DesktopPlatform platform(AppActivityClassName);
  StaticCalls& activity = platform.activity();
  testing::internal::CaptureStderr();
  activity.callStaticBooleanMethod(AppActivityClassName, "isConnected");
  EXPECT_FALSE(activity.callStaticBooleanMethod(AppActivityClassName, "isAvailble"));
  EXPECT_EQ(activity.callStaticStringMethod(AppActivityClassName, "isMessage"), "");
  EXPECT_EQ(testing::internal::GetCapturedStderr(), "");

  testing::internal::CaptureStderr();
  EXPECT_FALSE(activity.callStaticBooleanMethod(AppActivityClassName, "isMessage")) << "its signature is different";
  EXPECT_NE(testing::internal::GetCapturedStderr().find(
                std::string("Failed to find static java method. Class name: ") + AppActivityClassName +
                ", method name: isMessage, signature: ()Z "),
            std::string::npos);
}

TEST(HostTest, TheClockFollowsTheTimeZone) {
  DesktopPlatform platform(AppActivityClassName);
  const auto hourIn = [&](const char* zone) {
    setenv("TZ", zone, 1);
    return platform.localTime().hour;
  };
  // A POSIX zone counts westwards, so AWAY-5 lies five hours ahead of UTC. When it is 22 o'clock
  // at HOME0, it gives (22 + 5) % 24 = 3.
  const int home = hourIn("HOME0");
  const int away = hourIn("AWAY-5");
  unsetenv("TZ");
  EXPECT_EQ(away, (home + 5) % 24);
}

/// Records the callbacks that it gets.
class RecordingListener : public AdListener {
 public:
  void onAdReceived(const std::string&) override { heard += "received "; }
  void onAdShown(const std::string&) override { heard += "shown "; }
  void onAdWillBeDismissed(const std::string&) override { heard += "closing "; }
  void onAdDismissed(const std::string&) override { heard += "closed "; }
  void onRewardEarned(const std::string&, const std::string&, int) override {
    heard += "reward ";
    if (onReward) onReward();
  }

  std::string heard;
  std::function<void()> onReward;
};

class VideoTest : public GameTest {
 protected:
  VideoTest() {
    showScene<Layer>();
    ads.setListener(&listener);
  }

  RecordingListener listener;
  VideoAds ads;
};

TEST_F(VideoTest, PaysOnlyForAVideoWatchedToItsEnd) {
  ads.show("rewarded");
  EXPECT_EQ(listener.heard, "") << "nothing is cached yet";
  ads.cache("rewarded");
  ads.show("rewarded");
  // The four seconds here and the two below enclose the end of the video, and the reward has to
  // come before the closing.
  play(4);
  EXPECT_EQ(listener.heard, "received shown ");
  play(2);
  EXPECT_EQ(listener.heard, "received shown reward closing closed ");

  listener.heard.clear();
  ads.cache("rewarded");
  ads.show("rewarded");
  play(4);
  tap({970, 714});
  play(5);
  EXPECT_EQ(listener.heard, "received shown closing closed ");
}

TEST_F(VideoTest, AnotherVideoMayBeRequestedWhileOnePays) {
  listener.onReward = [this] {
    listener.onReward = nullptr;
    ads.cache("rewarded");
    ads.show("rewarded");
  };
  ads.cache("rewarded");
  ads.show("rewarded");
  play(5.1f);
  // The second video is received and shown inside the first one's reward callback, hence before
  // the first one closes.
  EXPECT_EQ(listener.heard, "received shown reward received shown closing closed ");
  listener.heard.clear();
  play(5.1f);
  EXPECT_EQ(listener.heard, "reward closing closed ");
}

TEST_F(VideoTest, TheGameStandsStillDuringAVideo) {
  Node* scene = stage().scene();
  scene->run(moveTo(2, {100, 0}));
  play(1);
  const Vec2 place = scene->position;
  // One second of the two-second move is left. Of the eight seconds that follow, the video takes
  // about five, which leaves enough to finish the move.
  ads.cache("rewarded");
  ads.show("rewarded");
  play(3);
  EXPECT_EQ(scene->position, place);
  play(5);
  EXPECT_EQ(scene->position, (Vec2{100, 0}));
}

/// Answers one request with an endless page, and returns the request.
std::string serveOnce(int listener) {
  const int client = accept(listener, nullptr, nullptr);
  char request[1024];
  // Once the client hangs up, send fails and ends the loop below; without MSG_NOSIGNAL, a SIGPIPE
  // would kill the tests instead. If it never hangs up, 2000 rounds of 5 ms are the limit.
  const ssize_t length = recv(client, request, sizeof request, 0);
  // The client hangs up after the beginning of the page.
  for (int i = 0; i < 2000 && send(client, "HTTP/1.0 200 OK\r\n\r\n", 19, MSG_NOSIGNAL) > 0; ++i) usleep(5000);
  close(client);
  return {request, static_cast<size_t>(std::max<ssize_t>(length, 0))};
}

TEST(WebRequestTest, RequestsAPageWithoutWaitingForIt) {
  const int listener = socket(AF_INET, SOCK_STREAM, 0);
  sockaddr_in address{};
  address.sin_family = AF_INET;
  address.sin_addr.s_addr = htonl(INADDR_LOOPBACK);
  socklen_t length = sizeof address;
  ASSERT_EQ(bind(listener, reinterpret_cast<sockaddr*>(&address), length), 0);
  ASSERT_EQ(listen(listener, 1), 0);
  getsockname(listener, reinterpret_cast<sockaddr*>(&address), &length);

  requestPage("no address at all");
  const std::string host = "127.0.0.1:" + std::to_string(ntohs(address.sin_port));
  // Nothing accepts the connection until serveOnce runs on this same thread, so a call that waited
  // for the page would hang here.
  requestPage("http://" + host + "/ping");
  const std::string request = serveOnce(listener);
  EXPECT_TRUE(request.starts_with("GET /ping HTTP/1.0\r\nHost: " + host + "\r\n")) << request;
  close(listener);
}

}  // namespace
