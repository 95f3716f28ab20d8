import { Component } from '../scene/component';

type KeyHandler = (key: string) => void;

/** "a", "ArrowLeft": by place, because what a key types changes with Shift and with a Chinese input method. */
const nameOf = ({ code }: KeyboardEvent): string => (code.startsWith('Key') ? code.slice(3).toLowerCase() : code);

/** Tells of the keyboard's keys while its node is shown. */
export class Keys extends Component {
  pressed: KeyHandler | null = null;
  released: KeyHandler | null = null;
  private readonly held = new Set<string>();

  override onEnable(): void {
    window.addEventListener('keydown', this.press);
    window.addEventListener('keyup', this.release);
    window.addEventListener('blur', this.releaseAll);
  }

  override onDisable(): void {
    window.removeEventListener('keydown', this.press);
    window.removeEventListener('keyup', this.release);
    window.removeEventListener('blur', this.releaseAll);
    this.held.clear();
  }

  private readonly press = (event: KeyboardEvent): void => {
    if (event.repeat) return;
    this.held.add(nameOf(event));
    this.pressed?.(nameOf(event));
  };

  private readonly release = (event: KeyboardEvent): void => this.letGo(nameOf(event));

  /** A window that loses the keyboard never hears of the keys that go up meanwhile. */
  private readonly releaseAll = (): void => {
    for (const key of [...this.held]) this.letGo(key);
  };

  private letGo(key: string): void {
    if (this.held.delete(key)) this.released?.(key);
  }
}
