// The fields of a form in the order of their places. The keyboard's key leads from each text field to the next field.
import {type RefObject, useRef, useState} from 'react';
import type {View} from 'react-native';
import {dismissKeyboard} from './dismissKeyboard';
import {firstInTurn} from './firstInTurn';

/** A text field that can be typed in, or a list or date without a choice. */
export interface OpenField {
  view: View;
  /** Missing for a list or date: before it the key closes the keyboard. */
  text?: {
    focus: () => void;
    /** Told whenever fields have come or gone, as the keyboard draws its key accordingly. */
    setLast: (isLast: boolean) => void;
  };
}

interface Place {
  field: OpenField;
  top: number;
  left: number;
}

const placeOf = (field: OpenField, content: View) =>
  new Promise<Place | undefined>(resolve =>
    field.view.measureLayout(
      content,
      (left, top) => resolve({field, top, left}),
      () => resolve(undefined),
    ),
  );

/** For the fields within `content`. */
export function useFieldOrder(content: RefObject<View | null>) {
  const fields = useRef(new Set<OpenField>());
  const [isFirstToMark] = useState(firstInTurn);

  async function inOrder(): Promise<OpenField[]> {
    const {current: view} = content;
    if (!view) return [];
    const places = await Promise.all([...fields.current].map(field => placeOf(field, view)));
    return places
      .filter(place => place !== undefined)
      .sort((one, other) => one.top - other.top || one.left - other.left)
      .map(({field}) => field);
  }

  /** Once for all the fields that come or go together. */
  function markLast() {
    if (!isFirstToMark()) return;
    queueMicrotask(async () => {
      const order = await inOrder();
      order.forEach(({text}, position) => {
        text?.setLast(!order.at(position + 1)?.text);
      });
    });
  }

  /** The next field, if this isn't the last one. */
  async function after(view: View | null) {
    const order = await inOrder();
    return order.find((_, position) => order[position - 1]?.view === view);
  }

  return {
    after,
    /** Returns the function that takes the field out again. */
    add: (field: OpenField) => {
      fields.current.add(field);
      markLast();
      return () => {
        fields.current.delete(field);
        markLast();
      };
    },
    /** Focuses the next field, while the keyboard stays open. If that is no text field, or missing, it closes. */
    goOnFrom: async (view: View | null) => {
      const next = await after(view);
      if (next?.text) next.text.focus();
      else dismissKeyboard();
    },
  };
}
