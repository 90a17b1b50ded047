import type {ReactNode} from 'react';
import {Column, Row} from '@/shared/ui/layout';

/** Two short fields side by side. */
export const FieldPair = ({children: [left, right]}: {children: [ReactNode, ReactNode]}) => (
  <Row gap={16} align="flex-start">
    <Column fill>{left}</Column>
    <Column fill>{right}</Column>
  </Row>
);
