import { Directory, Paths } from 'expo-file-system';

/** Where files of a customer lie on the phone. */
export const customerFolders = {
  bill: () => new Directory(Paths.document, 'Bill'),
  shared: () => new Directory(Paths.cache, 'Shared'),
  /** The picker's own, for its copies of what was attached. */
  picked: () => new Directory(Paths.cache, 'DocumentPicker'),
};

export function deleteFolder(folder: Directory): void {
  try {
    if (folder.exists) folder.delete();
  } catch {
    // A file may still be open in a viewer. That keeps nobody from going on.
  }
}

/** The folder, ready for the one file that it keeps. */
export function emptied(folder: Directory): Directory {
  deleteFolder(folder);
  folder.create({ idempotent: true });
  return folder;
}

export function deleteCustomerFiles(): void {
  for (const folder of Object.values(customerFolders)) deleteFolder(folder());
  // The viewer inside the app leaves a copy of each document, such as a signed form, also when told to keep none.
  for (const entry of Paths.cache.list()) if (entry.name.endsWith('.pdf')) entry.delete();
}
