/** The page names what this script will ask for. Unless it has asked for that itself already, it does so now: it arrives while the rest runs. */
(globalThis as { askForNext?: () => void }).askForNext?.();
