// A browser can't open the app by its own scheme: there a link comes as "?link=dodirad://..." in the page's address.

export const getLaunchLink = async (): Promise<string | null> => new URLSearchParams(location.search).get('link');

const followers = new Set<(link: string) => void>();

export function onLink(handle: (link: string) => void) {
  followers.add(handle);
  return { remove: () => void followers.delete(handle) };
}

export async function followLink(link: string): Promise<void> {
  for (const handle of followers) handle(link);
}
