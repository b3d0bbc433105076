// The page shows its boot ground until the app draws.
export async function holdSplash(): Promise<void> {}
export async function hideSplash(): Promise<void> {}
