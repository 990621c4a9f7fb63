import { type TurboModule, TurboModuleRegistry } from 'react-native';

/** Drops the cookies of the app's requests. On Android the web views share them; those of iOS keep their own. */
export function dropCookies(): void {
  TurboModuleRegistry.get<TurboModule & { clearCookies(done: () => void): void }>('Networking')?.clearCookies(() => {});
}
