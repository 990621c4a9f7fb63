/** In a browser they belong to the pages that set them. */
export function dropCookies(): void {}
