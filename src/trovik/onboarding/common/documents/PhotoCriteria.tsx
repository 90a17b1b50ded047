import {useState} from 'react';
import {StyleSheet} from 'react-native';
import {Column, Row} from '../../../../shared/ui/layout';
import {Sheet} from '../../../../shared/ui/Sheet';
import {Touch} from '../../../../shared/ui/Touch';
import {Heading, Txt} from '../../../../shared/ui/Txt';
import {Picture} from '../../../assets/pictures';
import {OnboardingConst as text} from '../../../texts/OnboardingConst';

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
  const close = () => setOpen(false);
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
      {isOpen && (
        <Sheet title={title} height={0.8} onClose={close} onBack={close} onOutside={close}>
          {Object.entries(criteria).map(([heading, rules]) => (
            <Column key={heading}>
              <Heading>{heading}</Heading>
              {rules.map((rule, index) => (
                <Row key={rule} gap={4} align="flex-start">
                  <Txt style={styles.number}>{index + 1}. </Txt>
                  <Txt fill>{rule}</Txt>
                </Row>
              ))}
            </Column>
          ))}
        </Sheet>
      )}
    </>
  );
}

const styles = StyleSheet.create({number: {minWidth: 18}});
