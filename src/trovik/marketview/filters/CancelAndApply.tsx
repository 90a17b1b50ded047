import {DualButtonWrapper} from '@/trovik/core/widgets/DualButtonWrapper';
import {CommonConst} from '@/trovik/texts/CommonConst';

export const CancelAndApply = ({onCancel, onApply}: {onCancel: () => void; onApply: () => void}) => (
  <DualButtonWrapper
    leftButton={{label: CommonConst.CANCEL, onPress: onCancel}}
    rightButton={{label: CommonConst.APPLY, onPress: onApply}}
  />
);
