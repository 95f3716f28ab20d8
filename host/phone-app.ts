/** What the phone app puts into the page, under the global name "phoneApp". */
export interface PhoneApp {
  callStaticMethod(classPath: string, method: string, signature: string, ...args: string[]): void;
}

export const phoneApp: PhoneApp = {
  /** Throws when the game does not run inside the phone app. */
  callStaticMethod(classPath, method, signature, ...args) {
    const app = (globalThis as { phoneApp?: PhoneApp }).phoneApp;
    if (!app) throw new Error('there is no phone app');
    app.callStaticMethod(classPath, method, signature, ...args);
  },
};
