import {openLink} from '@/device/links';
import {Choice} from '@/shared/ui/Choice';
import {Column} from '@/shared/ui/layout';
import type {FixedDeclarations} from './useFixedDeclarations';

interface Props {
  declarations: FixedDeclarations;
  /** Renders a star after each declaration that isn't optional. */
  required?: boolean;
}

export const FixedDeclarationList = ({declarations: {rows, isTicked, toggle}, required}: Props) => (
  <Column gap={0}>
    {rows.map(row => {
      const {text, link, isOptional} = row;
      return (
        <Choice
          key={text}
          label={text}
          links={link && [{words: link.words, onPress: () => openLink(link.url)}]}
          required={required && !isOptional}
          checked={isTicked(row)}
          onPress={() => toggle(row)}
        />
      );
    })}
  </Column>
);
