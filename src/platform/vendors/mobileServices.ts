import { isAppInstalled } from '@/platform/installedApps';

/** Phones with Huawei's mobile services use those, also beside Google's. They come with an app of this name. */
export const mobileServices = { hasHuawei: (): Promise<boolean> => isAppInstalled('com.huawei.hwid') };
