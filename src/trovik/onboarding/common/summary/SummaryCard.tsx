import type {ReactNode} from 'react';
import {StyleSheet} from 'react-native';
import {Card} from '@/shared/ui/Card';
import {Link} from '@/shared/ui/Link';
import {Divider, Row} from '@/shared/ui/layout';
import {Heading} from '@/shared/ui/Txt';
import {Picture} from '@/trovik/assets/pictures';
import {OnboardingConst} from '@/trovik/texts/OnboardingConst';

interface Props {
  title: string;
  /** Centred above the title, such as a portrait. */
  head?: ReactNode;
  /** Missing: there is no "Edit" link. */
  onEdit?: () => void;
  children: ReactNode;
}

/** One section of a summary. */
export const SummaryCard = ({title, head, onEdit, children}: Props) => (
  <Card gap={12}>
    {!!head && <Row justify="center">{head}</Row>}
    <Row style={onEdit && styles.withLink}>
      <Heading fill>{title}</Heading>
      {onEdit && (
        <Link
          title={OnboardingConst.EDIT}
          accessibilityLabel={`${OnboardingConst.EDIT} ${title}`}
          icon={<Picture name="edit" size={16} />}
          onPress={onEdit}
        />
      )}
    </Row>
    <Divider />
    {children}
  </Card>
);

// The link's touch area is higher than its text, and reaches into the gaps around it.
const styles = StyleSheet.create({withLink: {marginVertical: -8}});
