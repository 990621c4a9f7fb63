import { sha256 } from '@noble/hashes/sha2.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';

import { settings } from '@/config/settings';

/** The picture that goes with an e-mail address; a silhouette when it has none, or without an address. */
export function avatarUrl(email?: string | null): string {
  const digest = email ? bytesToHex(sha256(utf8ToBytes(email.trim().toLowerCase()))) : '';
  return `${settings.avatarHost}/${digest}?size=512&d=mp`;
}
