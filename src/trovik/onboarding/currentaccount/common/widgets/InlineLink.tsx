import {StyleSheet} from 'react-native';
import {openLink} from '@/device/links';
import {Span} from '@/shared/ui/Txt';
import {Cont} from '../tables/Cont';

/** Words of a sentence that open a page or a mail. */
export const InlineLink = ({link, children}: {link: string; children: string}) => (
  <Span
    accessibilityRole="link"
    onPress={() => openLink(link)}
    color={Cont.COLOR_CODE_00003d}
    style={styles.link}
  >
    {children}
  </Span>
);

const styles = StyleSheet.create({link: {textDecorationLine: 'underline'}});
