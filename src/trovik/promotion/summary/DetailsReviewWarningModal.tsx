import {Picture} from '@/trovik/assets/pictures';
import {TextModal} from '@/trovik/core/widgets/TextModal';
import {CommonConst as text} from '@/trovik/texts/CommonConst';

interface Props {
  onClose: () => void;
  onConfirm: () => void;
}

export const DetailsReviewWarningModal = ({onClose, onConfirm}: Props) => (
  <TextModal
    head={<Picture name="warning" size={40} />}
    msg1={text.FSE_DETAILS_REVIEW_MSG}
    left={{label: text.FSE_TAKE_ME_BACK_LABEL, onPress: onClose}}
    right={{label: text.FSE_REVIEW_BTN_LABEL, onPress: onConfirm}}
  />
);
