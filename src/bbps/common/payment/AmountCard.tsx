import type {ReactNode} from 'react';
import {StyleSheet} from 'react-native';
import {Card} from '@/shared/ui/Card';
import {Intro} from '../shell/Intro';
import {texts} from '../texts';

/** The card around the form of an amount entry. */
export const AmountCard = ({children}: {children: ReactNode}) => (
  <Card gap={16} style={styles.card}>
    <Intro heading={texts.directPayTitle} line={texts.directPaySubTitle} />
    {children}
  </Card>
);

const styles = StyleSheet.create({card: {padding: 16}});
