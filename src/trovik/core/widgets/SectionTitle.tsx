import type {ReactNode} from 'react';
import {StyleSheet} from 'react-native';
import {scaled} from '@/shared/ui/scaling';
import {Heading} from '@/shared/ui/Txt';

/** The heading of a part of a retailer's profile. */
export const SectionTitle = ({children}: {children: ReactNode}) => (
  <Heading style={styles.title}>{children}</Heading>
);

const styles = StyleSheet.create({title: {marginBottom: scaled(8)}});
