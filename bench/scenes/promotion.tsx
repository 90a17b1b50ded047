/*
 * Compares a key press in the whole profile with one in the same kind of field by itself. Both
 * sides share `typing`, so the title must be the same in both.
 */
import {useState} from 'react';
import {TextInputNew} from '@/trovik/core/widgets/TextInputNew';
import type {Play, Scenes} from '../scene';

function FieldAlone() {
  const [text, setText] = useState('');
  return (
    <TextInputNew title="Care of" placeholder="Father's Name" required value={text} onChangeText={setText} />
  );
}

/**
 * Nine turns, from one letter to nine.
 */
const typing: Play = ({measure, type}) => measure(turn => type('Care of', 'a'.repeat(turn)), 9);

export const scenes: Scenes = {
  "A key press in the FSE's profile / in its field alone": {
    aim: 1.5,
    own: stage => stage.open('FseProfileDetails').then(() => typing(stage)),
    against: stage => stage.draw(<FieldAlone />).then(() => typing(stage)),
  },
};
