// A browser can't open the app by its own scheme: there a link comes as "?link=dodirad://..." in the page's address.

export const getLaunchLink = async (): Promise<string | null> => new URLSearchParams(location.search).get('link');

const listeners = new Set<(link: string) => void>();

export function onLink(handle: (link: string) => void) {
  listeners.add(handle);
  return { remove: () => void listeners.delete(handle) };
}

export async function followLink(link: string): Promise<boolean> {
  for (const handle of listeners) handle(link);
  return true;
}
