// The parts from which both editions render an agent's state.
import type {LucideIcon} from 'lucide-react-native';
import {type ComponentType, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {Choice} from '@/shared/ui/Choice';
import {Link} from '@/shared/ui/Link';
import {Column, Row} from '@/shared/ui/layout';
import {type Mood, useSkin} from '@/shared/ui/skin';
import {Heading, Txt} from '@/shared/ui/Txt';

export interface StateLook {
  Picture?: LucideIcon;
  mood?: Mood;
  header?: string;
  /** Missing: the bank's message is shown. */
  subHeader?: string;
  buttonText: string;
}

export function StateView({look, message}: {look: StateLook; message?: string}) {
  const {Picture, mood = 'info', header, subHeader = message} = look;
  const {fill, ink} = useSkin().moods[mood];
  return (
    <Column gap={12} align="center" style={styles.state}>
      {Picture && (
        <View style={[styles.disc, {backgroundColor: fill}]}>
          <Picture size={48} strokeWidth={1.5} color={ink} />
        </View>
      )}
      {!!header && (
        <Heading size={18} weight="bold" align="center">
          {header}
        </Heading>
      )}
      {!!subHeader && <Txt align="center">{subHeader}</Txt>}
    </Column>
  );
}

export const MissingItems = ({labels = []}: {labels?: string[]}) => (
  <Column>
    {labels.map(label => (
      <Row key={label} gap={0}>
        <Txt size={8} aria-hidden>
          {'⬤   '}
        </Txt>
        <Txt weight="semiBold" fill>
          {label}
        </Txt>
      </Row>
    ))}
  </Column>
);

interface ConsentProps {
  checked: boolean;
  onToggle: () => void;
  /** The words before the link, and those of the link. */
  lead: string;
  link: string;
  linkColor: string;
  Terms: ComponentType<{okPressed: () => void}>;
}

const PURPOSE = 'to become a BBPS agent';

/** The agent's consent to the terms, which a link opens. Reading them leaves the tick as it is. */
export function ConsentLine({checked, onToggle, lead, link, linkColor, Terms}: ConsentProps) {
  const [showTnc, setShowTnc] = useState(false);
  return (
    <Column gap={0} align="center">
      <Row wrap gap={4} justify="center">
        <Choice label={`${lead} ${link} ${PURPOSE}`} checked={checked} onPress={onToggle}>
          <Txt>{lead}</Txt>
        </Choice>
        <Link title={link} color={linkColor} onPress={() => setShowTnc(true)} />
      </Row>
      <View style={styles.purpose}>
        <Txt>{PURPOSE}</Txt>
      </View>
      {showTnc && <Terms okPressed={() => setShowTnc(false)} />}
    </Column>
  );
}

const styles = StyleSheet.create({
  state: {paddingTop: 12},
  disc: {width: 96, height: 96, borderRadius: 48, alignItems: 'center', justifyContent: 'center'},
  // The line above is as high as a thumb needs. This line continues its sentence, so it is moved up. Presses go
  // through it to the line above. That takes a view around the text, since Android ignores `pointerEvents` on a text.
  purpose: {marginTop: -12, pointerEvents: 'none'},
});
