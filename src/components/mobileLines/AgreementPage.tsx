import { StyleSheet, View } from 'react-native';

import { ContentTitle } from '@/components/base/separators';
import { BottomActionButton } from '@/components/buttons/BottomActionButton';
import { Consents } from '@/components/forms/Consents';
import { DocumentRows } from '@/components/lists/DocumentRows';
import { Header } from '@/components/page/Header';
import { ScrollView } from '@/components/page/ScrollView';
import type { AgreementDocument } from '@/config/agreements';
import { URL } from '@/config/backEnd/url';

const acknowledgement = [['I hereby acknowledged that I have read and understood the Agreements']];

interface Props {
  documents: readonly AgreementDocument[];
  isTicked: boolean;
  onToggle: () => void;
  onAgree: () => void;
}

/** The documents of a mobile order, to be read and agreed to. They fill a `Container`. */
export const AgreementPage = ({ documents, isTicked, onToggle, onAgree }: Props) => (
  <>
    <Header isClose isBorderless />
    <ScrollView>
      <View style={[styles.section, { paddingTop: 20 }]}>
        <ContentTitle text="User Agreement" />
      </View>
      <DocumentRows rows={documents.map(([title, document]) => ({ title, page: URL.drupal[document] }))} />
      <View style={styles.section}>
        <Consents consents={acknowledgement} given={isTicked ? [0] : []} onChange={onToggle} />
      </View>
    </ScrollView>
    <BottomActionButton content="YES, I AGREE" isInactive={!isTicked} onPress={onAgree} />
  </>
);

const styles = StyleSheet.create({ section: { paddingHorizontal: 20, paddingVertical: 12 } });
