import {Link} from '@/shared/ui/Link';
import {Row} from '@/shared/ui/layout';
import {Picture} from '@/trovik/assets/pictures';
import {OnboardingConst as text} from '@/trovik/texts/OnboardingConst';
import {StateMark} from '../widgets/StateMark';
import {DocumentRejectView} from './DocumentRejectView';

interface Props {
  isUploaded: boolean;
  /** Why the bank has rejected the document; empty if it hasn't. */
  reason: string;
  onUpload: () => void;
}

export const UploadLink = ({onPress}: {onPress: () => void}) => (
  <Link title={text.UPLOAD} icon={<Picture name="upload" size={18} />} onPress={onPress} />
);

export const UploadMark = ({reason}: Pick<Props, 'reason'>) => (
  <StateMark text={reason ? text.DOCUMENT_REJECTED : text.UPLOADED_SUCCESSFULLY} isBad={!!reason} />
);

/** The "Upload" link, and whether the document was uploaded or rejected. */
export const UploadRow = ({isUploaded, reason, onUpload}: Props) => (
  <>
    <Row wrap justify="space-between">
      <UploadLink onPress={onUpload} />
      {isUploaded && <UploadMark reason={reason} />}
    </Row>
    {!!reason && <DocumentRejectView name={reason} />}
  </>
);
