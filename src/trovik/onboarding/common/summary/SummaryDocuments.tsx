import {Fragment} from 'react';
import {StyleSheet} from 'react-native';
import {asText} from '@/shared/asSent';
import {Column, Divider, Row} from '@/shared/ui/layout';
import {Txt} from '@/shared/ui/Txt';
import {RADIUS} from '@/shared/ui/tokens';
import {Picture} from '@/trovik/assets/pictures';
import {OnboardingConst as text} from '@/trovik/texts/OnboardingConst';
import {LabelledLine} from '../widgets/LabelledLine';

interface SummaryDocument {
  /** The document's type. */
  title?: string | null;
  /** The document's number. */
  state?: string | number | null;
  /** The address of the document's file. */
  fileName?: string | null;
}

const unread: SummaryDocument[] = [{title: text.NO_DATA, state: text.NO_DATA}];

/** If the list is missing, one row says that there is no data. An empty list renders nothing. */
export const SummaryDocuments = ({documents = unread}: {documents?: readonly SummaryDocument[]}) =>
  documents.map((document, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: the list is replaced as a whole, and its rows have no state
    <Fragment key={index}>
      {index > 0 && <Divider />}
      <SummaryDocumentRow {...document} />
    </Fragment>
  ));

const SummaryDocumentRow = ({title, state, fileName}: SummaryDocument) => (
  <Column gap={4}>
    <Txt weight="semiBold" tone="link">
      {asText(title)}
    </Txt>
    <LabelledLine label={text.DOCUMENT_NAME} value={asText(title)} />
    <LabelledLine label={text.DOCUMENT_NUMBER} value={asText(state)} />
    <DocumentUploadView name={asText(fileName).replace(/.*\//, '') || text.NO_DOC_AVAILABLE} />
  </Column>
);

const DocumentUploadView = ({name}: {name: string}) => (
  <Row style={styles.file}>
    <Picture name="document" size={20} />
    <Txt size={12} fill>
      {name}
    </Txt>
  </Row>
);

const styles = StyleSheet.create({
  file: {marginTop: 4, padding: 12, borderRadius: RADIUS.control, backgroundColor: '#ECF7FE'},
});
