/*
 * Lets the sender pick files one at a time and lists them, each with a link to remove it. The list
 * belongs to the parent: this component draws `files` and reports each change as a function from
 * the old list to the new one. A refused file opens a dialog box and leaves the list as it was.
 */
import { View } from 'react-native';

import { Text } from '@/components/base/Text';
import { ButtonGradient } from '@/components/buttons/ButtonGradient';
import { TextLink } from '@/components/buttons/TextLink';
import { MAX_FILE_BYTES, MAX_FILES } from '@/config/support/supportForm';
import { type PickedFile, pickDocument } from '@/platform/files/documentPicker';
import { dialogBoxList } from '@/store/ui/dialogBoxList';

interface Props {
  files: readonly PickedFile[];
  /**
   * Takes a function, since picking is asynchronous and the list may have changed by the time the
   * file arrives.
   */
  onChange: (change: (before: readonly PickedFile[]) => PickedFile[]) => void;
}

/** The files that go with the form. Their types are for the back end to judge. */
export function Attachments({ files, onChange }: Props) {
  async function attach() {
    const file = await pickDocument();
    if (!file) return;
    // The count is checked before the size, so a large file on a full list is told about the
    // count. A file of exactly MAX_FILE_BYTES is still accepted.
    if (files.length >= MAX_FILES) dialogBoxList('ERROR_MAX_ALLOWED_FILE');
    else if (file.fileSize > MAX_FILE_BYTES) dialogBoxList('ERROR_FILE_EXCEED_SIZE');
    else onChange((before) => [...before, file]);
  }
  // Compares the objects themselves, so another file with the same name stays.
  const remove = (file: PickedFile) => onChange((before) => before.filter((kept) => kept !== file));

  return (
    <View style={{ alignItems: 'flex-start', gap: 6 }}>
      {files.map((file) => (
        <View key={file.fileUri} style={{ flexDirection: 'row', alignItems: 'center', gap: 4, maxWidth: '100%' }}>
          <Text numberOfLines={1} ellipsizeMode="middle" type={{ textSize: 'Description' }} style={{ flexShrink: 1 }}>
            {file.fileName.toLowerCase()}
          </Text>
          <TextLink aria-label={`Remove ${file.fileName}`} onPress={() => remove(file)}>
            Remove
          </TextLink>
        </View>
      ))}
      <ButtonGradient type="Solid2" hitSlop={4} onPress={attach}>
        Upload File
      </ButtonGradient>
      <Text type={{ textSize: 'SmallDescription', textColor: 'grey' }}>
        Acceptable formats jpg, png, pdf, gif with max file size is 1 MB/file
      </Text>
    </View>
  );
}
