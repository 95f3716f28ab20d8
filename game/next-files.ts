/** The page waits for a sign that what came is no cut copy. */
dispatchEvent(new Event('firstscriptruns'));

/** The page names what this script will ask for. Unless it has asked for that itself already, it does so now: it arrives while the rest runs. */
(globalThis as { askForNext?: () => void }).askForNext?.();
