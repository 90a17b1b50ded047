import {StyleSheet} from 'react-native';
import {Column, Row} from '@/shared/ui/layout';
import {Sheet} from '@/shared/ui/Sheet';
import {Heading, Txt} from '@/shared/ui/Txt';

interface Props {
  title: string;
  /** The rules under each heading. They are shown with numbers. */
  rules: Record<string, string[]>;
  onClose: () => void;
}

export const PhotoRulesSheet = ({title, rules, onClose}: Props) => (
  <Sheet title={title} height={0.8} onClose={onClose} onBack={onClose} onOutside={onClose}>
    {Object.entries(rules).map(([heading, list]) => (
      <Column key={heading}>
        <Heading>{heading}</Heading>
        {list.map((rule, index) => (
          <Row key={rule} gap={4} align="flex-start">
            <Txt style={styles.number}>{index + 1}. </Txt>
            <Txt fill>{rule}</Txt>
          </Row>
        ))}
      </Column>
    ))}
  </Sheet>
);

const styles = StyleSheet.create({number: {minWidth: 18}});
