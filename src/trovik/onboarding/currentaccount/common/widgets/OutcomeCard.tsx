import type {ReactNode} from 'react';
import {StyleSheet} from 'react-native';
import {Column} from '@/shared/ui/layout';
import {MyButtonPaper} from '@/shared/ui/MyButtonPaper';
import {Heading, Txt} from '@/shared/ui/Txt';
import {Picture, type PictureName} from '@/trovik/assets/pictures';
import {CardContainer} from '@/trovik/core/widgets/CardContainer';
import {useDeadBackKey} from '../steps/useDeadBackKey';
import {codeLine} from './ErrorLines';

interface Props {
  picture?: PictureName;
  title: string;
  code?: string;
  button: string;
  onPress: () => void;
  children: ReactNode;
}

/** How something has ended. Its button is the only way on. */
export function OutcomeCard({picture, title, code, button, onPress, children}: Props) {
  useDeadBackKey();
  return (
    <CardContainer footer={<MyButtonPaper title={button} onPress={onPress} />}>
      <Column gap={16} justify="center" style={styles.content}>
        <Column align="center">
          {picture && <Picture name={picture} size={64} />}
          <Heading size={20} weight="bold" align="center">
            {title}
          </Heading>
          {!!code && (
            <Txt size={12} tone="muted">
              {codeLine(code)}
            </Txt>
          )}
        </Column>
        {children}
      </Column>
    </CardContainer>
  );
}

const styles = StyleSheet.create({content: {flexGrow: 1, padding: 12}});
