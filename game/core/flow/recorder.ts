import { deployment } from '../../../host/deployment';
import { ttHost, type ScreenRecorder } from '../../../host/tt-host';
import { Lite } from '../lite';

const LONGEST_SECONDS = 300;

/** Records levels and shares the recording, where the host can do that. */
export class Recorder {
  private device: ScreenRecorder | null = null;
  private videoPath = '';
  private isPaused = false;

  init(): void {
    this.device = ttHost?.getGameRecorderManager() ?? null;
    this.device?.onStart(() => console.log('录屏开始'));
    this.device?.onStop(({ videoPath }) => (this.videoPath = videoPath));
  }

  start(): void {
    this.videoPath = '';
    this.isPaused = false;
    this.device?.start({ duration: LONGEST_SECONDS });
  }

  stop(): void {
    this.device?.stop();
  }

  pause(): void {
    if (this.isPaused) return;
    this.isPaused = true;
    this.device?.pause();
  }

  resume(): void {
    if (!this.isPaused) return;
    this.isPaused = false;
    this.device?.resume();
  }

  share(answer: (success: boolean) => void): void {
    if (!ttHost) return;
    if (!this.videoPath) {
      Lite.ui.showToast('录屏时间过短，无法分享！');
      return;
    }
    const tell = (success: boolean) => () => {
      Lite.ui.showToast(success ? '分享成功！' : '分享失败！');
      answer(success);
    };
    ttHost.shareAppMessage({
      channel: 'video',
      templateId: deployment.shareTemplateId,
      extra: { videoPath: this.videoPath, withVideoId: true, videoTopics: ['Pellomy', 'Pellomy'] },
      success: tell(true),
      fail: tell(false),
    });
  }
}
