/** What browsers take for a touch that may start sound. */
const TOUCHES = ['mousedown', 'touchend', 'keydown'];

/** Long enough that a sound never begins or ends with a click. */
const FADE = 0.008;
const GLIDE = 0.03;

/** Sounds may add up to so many times what a speaker can do before they are cut; the soft ones stay as they are. */
const HEADROOM = 4;
const UNTOUCHED = 0.6;

export type Channel = 'effect' | 'music';

export interface Start {
  channel: Channel;
  loop: boolean;
  /** Seconds into the sound. */
  from: number;
  /** 1 is the pitch it was made in. */
  pitch: number;
  /** Of its own, from 0 to 1. */
  volume: number;
}

/** A sound that comes out of the speaker. */
export interface Voice {
  readonly buffer: AudioBuffer;
  /** Seconds into the sound, as exactly as one can hear. */
  readonly position: number;
  /** Glides there, as a hand that gets faster does. For loops: others fade out by themselves. */
  setVolume(volume: number): void;
  stop(): void;
}

/** The browser's sound output. It stays silent until the first touch, and for good where there is none. */
export class Speaker {
  private context: AudioContext | null = null;
  private readonly channels: Partial<Record<Channel, GainNode>> = {};
  private readonly volumes: Record<Channel, number> = { effect: 1, music: 1 };
  private isSuspended = false;

  constructor() {
    if (!('AudioContext' in globalThis)) return;
    // They stay on: a phone call or another app can silence the game at any time, and the next touch brings it back.
    for (const touch of TOUCHES) addEventListener(touch, () => this.wake(), { capture: true, passive: true });
  }

  get ready(): boolean {
    return this.context?.state === 'running';
  }

  getVolume(channel: Channel): number {
    return this.volumes[channel];
  }

  setVolume(channel: Channel, volume: number): void {
    this.volumes[channel] = volume;
    this.channels[channel]?.gain.setTargetAtTime(swingOf(volume), this.context!.currentTime, FADE);
  }

  suspend(): void {
    this.isSuspended = true;
    void this.context?.suspend();
  }

  resume(): void {
    this.isSuspended = false;
    this.start();
  }

  play(buffer: AudioBuffer, { channel, loop, from, pitch, volume }: Start): Voice {
    const context = this.context!;
    const start = context.currentTime;
    const source = new AudioBufferSourceNode(context, { buffer, loop, playbackRate: pitch });
    const fader = new GainNode(context, { gain: 0 });
    fader.gain.setValueAtTime(0, start);
    fader.gain.linearRampToValueAtTime(volume, start + FADE / 4);
    if (!loop) {
      const end = start + (buffer.duration - from) / pitch;
      fader.gain.setValueAtTime(volume, Math.max(start + FADE / 4, end - FADE));
      fader.gain.linearRampToValueAtTime(0, end);
    }
    source.connect(fader).connect(this.channels[channel]!);
    source.start(start, from);
    return {
      buffer,
      get position() {
        return from + (context.currentTime - start) * pitch;
      },
      setVolume: (to) => fader.gain.setTargetAtTime(to, context.currentTime, GLIDE),
      stop: () => {
        const now = context.currentTime;
        fader.gain.cancelScheduledValues(now);
        fader.gain.setTargetAtTime(0, now, FADE);
        source.stop(now + 8 * FADE);
      },
    };
  }

  /** Takes up to a tenth of a second: in the first touch, that is a button that sticks. */
  open(): void {
    if ('AudioContext' in globalThis) this.context ??= this.connect();
  }

  private wake(): void {
    if (this.isSuspended || this.ready) return;
    this.open();
    this.start();
  }

  /** Without a sound device this fails, at every touch. */
  private start(): void {
    this.context?.resume().catch(() => {});
  }

  private connect(): AudioContext {
    const context = new AudioContext({ latencyHint: 'interactive' });
    const limiter = new WaveShaperNode(context, { curve: limiterCurve() });
    const headroom = new GainNode(context, { gain: 1 / HEADROOM });
    headroom.connect(limiter).connect(context.destination);
    for (const channel of ['effect', 'music'] as const) {
      const gain = new GainNode(context, { gain: swingOf(this.volumes[channel]) });
      gain.connect(headroom);
      this.channels[channel] = gain;
    }
    return context;
  }
}

/** An ear takes a quarter of the swing for half the volume. */
const swingOf = (volume: number) => volume ** 2;

/** Bends loud sums instead of cutting them, so that many sounds at once get fuller and not harsh. */
function limiterCurve(): Float32Array<ArrayBuffer> {
  const curve = new Float32Array(4097);
  for (let i = 0; i < curve.length; i++) {
    const input = ((i / (curve.length - 1)) * 2 - 1) * HEADROOM;
    const over = Math.max(0, Math.abs(input) - UNTOUCHED);
    const room = 1 - UNTOUCHED;
    curve[i] = Math.sign(input) * (Math.min(Math.abs(input), UNTOUCHED) + (room * over) / (over + room));
  }
  return curve;
}
