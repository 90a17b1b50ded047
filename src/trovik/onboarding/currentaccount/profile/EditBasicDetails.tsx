/*
 * Draws the same fields as BasicDetails without the extra address details, the wait popup or the
 * scroll, because its hook reports neither waiting nor an old account.
 */
import {CardContainer} from '@/trovik/core/widgets/CardContainer';
import {ProceedButton} from '../common/widgets/ProceedButton';
import {ProfileFields} from './ProfileFields';
import {useEditBasicDetails} from './useEditBasicDetails';

export function EditBasicDetails() {
  const {profile, isBusy, onProceedClickHandler} = useEditBasicDetails();
  return (
    <CardContainer footer={<ProceedButton disabled={isBusy} onPress={onProceedClickHandler} />}>
      <ProfileFields profile={profile} />
    </CardContainer>
  );
}
