/** A request to the host: it answers with success or with failure. */
interface Request<Answer = unknown> {
  success?: (answer: Answer) => void;
  fail?: (error: TtError) => void;
}

export interface TtError {
  errMsg?: string;
}

export interface ScreenRecorder {
  start(options: { duration: number }): void;
  stop(): void;
  pause(): void;
  resume(): void;
  onStart(callback: () => void): void;
  onStop(callback: (result: { videoPath: string }) => void): void;
}

export interface ShareRequest extends Request {
  channel: 'video';
  templateId: string;
  extra: { videoPath: string; withVideoId: boolean; videoTopics: string[] };
}

/** What the game uses of the mini-game host. */
export interface TtHost {
  getGameRecorderManager(): ScreenRecorder;
  shareAppMessage(request: ShareRequest): void;
  showFavoriteGuide(request: Request<{ isFavorited: boolean }> & { type: 'customize' }): void;
  addShortcut(request: Request): void;
  checkShortcut(request: Request<{ status?: { exist: boolean } }>): void;
  openAwemeUserProfile(request: Request): void;
  /** The answer holds "accept" under the id of each template that the player accepts. */
  requestSubscribeMessage(request: Request<Record<string, string>> & { tmplIds: string[] }): void;
  login(request: Request<{ code: string }>): void;
  vibrateShort(request: Request): void;
  onMemoryWarning(callback: () => void): void;
  onTouchEnd(callback: () => void): void;
  offTouchEnd(callback: () => void): void;
  onHide(callback: () => void): void;
  onShow(callback: () => void): void;
}

const requests = [
  'shareAppMessage',
  'showFavoriteGuide',
  'addShortcut',
  'checkShortcut',
  'openAwemeUserProfile',
  'requestSubscribeMessage',
  'login',
  'vibrateShort',
] as const satisfies (keyof TtHost)[];

/** Undefined everywhere but on that host. */
export let ttHost: TtHost | undefined;

export function setTtHost(host: TtHost | undefined): void {
  ttHost = host && withSingleAnswers(host);
}

/** A request is answered once; what the host sends after that was asked by nobody and is dropped. */
function withSingleAnswers(host: TtHost): TtHost {
  const careful = Object.create(host) as Record<string, unknown>;
  for (const name of requests) {
    careful[name] = (request: Request<never>) => {
      let answered = false;
      const once =
        <Answer>(callback?: (answer: Answer) => void) =>
        (answer: Answer) => {
          if (answered) return;
          answered = true;
          callback?.(answer);
        };
      (host[name] as (request: object) => void)({ ...request, success: once(request.success), fail: once(request.fail) });
    };
  }
  return careful as unknown as TtHost;
}

setTtHost((globalThis as { tt?: TtHost }).tt);
