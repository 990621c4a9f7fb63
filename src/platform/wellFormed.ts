/**
 * Escapes what a browser would let pass in an address. Given a space or a quote, iOS escapes all of it, and so its
 * escapes twice, which breaks a signature; a download of Android refuses it.
 */
export const wellFormed = (address: string) =>
  address.replace(/[^\w.~:/?#@!$&'()*+,;=%-]+|%(?![\da-f]{2})/gi, encodeURIComponent);
