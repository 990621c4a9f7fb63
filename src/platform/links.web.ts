// A browser can't open the app by its own scheme: there a link comes as "?link=dodirad://..." in the page's address.

export const getLaunchLink = async (): Promise<string | null> => new URLSearchParams(location.search).get('link');

export const onLink = (_handle: (link: string) => void) => ({ remove: () => undefined });
