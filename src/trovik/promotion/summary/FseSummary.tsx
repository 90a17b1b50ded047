import {MyButtonPaper} from '@/shared/ui/MyButtonPaper';
import {Screen} from '@/shared/ui/Screen';
import {OnboardingConst} from '@/trovik/texts/OnboardingConst';
import {DetailsReviewWarningModal} from './DetailsReviewWarningModal';
import {OfficeCard} from './OfficeCard';
import {ProfileCard} from './ProfileCard';
import {useFseSummary} from './useFseSummary';

/** The third step: everything that the application will contain, for a last check. */
export function FseSummary() {
  const {pincode, isReviewing, onProceedHandler, takeBack, confirm} = useFseSummary();
  return (
    <Screen
      ground="cards"
      footer={<MyButtonPaper title={OnboardingConst.PROCEED} onPress={onProceedHandler} />}
    >
      <ProfileCard />
      <OfficeCard pincode={pincode} />
      {isReviewing && <DetailsReviewWarningModal onClose={takeBack} onConfirm={confirm} />}
    </Screen>
  );
}
