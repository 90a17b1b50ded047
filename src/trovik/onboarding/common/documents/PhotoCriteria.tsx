import {useState} from 'react';
import {Row} from '@/shared/ui/layout';
import {Touch} from '@/shared/ui/Touch';
import {Txt} from '@/shared/ui/Txt';
import {Picture} from '@/trovik/assets/pictures';
import {OnboardingConst as text} from '@/trovik/texts/OnboardingConst';
import {PhotoRulesSheet} from './PhotoRulesSheet';

const criteria = {
  [text.ACCEPTANCE_CRITERIA]: [
    text.ACCEPTANCE_CRITERIA_1,
    text.ACCEPTANCE_CRITERIA_2,
    text.ACCEPTANCE_CRITERIA_3,
    text.ACCEPTANCE_CRITERIA_4,
    text.ACCEPTANCE_CRITERIA_5,
    text.ACCEPTANCE_CRITERIA_6,
  ],
  [text.REJECTION_CRITERIA]: [
    text.REJECTION_CRITERIA_1,
    text.REJECTION_CRITERIA_2,
    text.REJECTION_CRITERIA_3,
    text.REJECTION_CRITERIA_4,
    text.REJECTION_CRITERIA_5,
    text.REJECTION_CRITERIA_6,
    text.REJECTION_CRITERIA_7,
  ],
};

/** A row that opens the bank's rules for photos of an office or a shop. */
export function PhotoCriteria({title}: {title: string}) {
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <Touch accessibilityLabel={title} onPress={() => setOpen(true)}>
        <Row>
          <Picture name="guidelines" size={20} />
          <Txt fill weight="medium">
            {title}
          </Txt>
          <Picture name="downArrow" size={22} />
        </Row>
      </Touch>
      {isOpen && <PhotoRulesSheet title={title} rules={criteria} onClose={() => setOpen(false)} />}
    </>
  );
}
