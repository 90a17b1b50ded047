import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

interface Props {
  columns: number;
  gap?: number;
  children: ReactNode[];
}

/** Cells of equal width, in rows. A last row that isn't full keeps that width. */
export const Grid = ({columns, gap = 8, children}: Props) => (
  <View style={[styles.grid, {margin: -gap / 2}]}>
    {children.map((cell, position) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: only its position identifies a cell
      <View key={position} style={{width: `${Math.floor(10_000 / columns) / 100}%`, padding: gap / 2}}>
        {cell}
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({grid: {flexDirection: 'row', flexWrap: 'wrap'}});
