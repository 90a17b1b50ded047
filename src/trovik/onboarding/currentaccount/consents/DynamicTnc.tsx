import type {ReactNode} from 'react';
import {Column} from '../../../../shared/ui/layout';
import {Star} from '../../../../shared/ui/Txt';
import type {ConsentRecord} from '../../../core/state/areas/currentAccount';
import {ConsentRow} from '../../common/consents/ConsentRow';
import {Cont} from '../tables/Cont';
import type {Answers} from './answers';

interface Props {
  consentDatas: readonly ConsentRecord[];
  answers: Answers;
  onChange: (answers: Answers) => void;
  /** How a consent's text is drawn, where that isn't plain. */
  textOf?: (record: ConsentRecord) => ReactNode;
}

const mapOf: Partial<Record<string, keyof Answers>> = {
  [Cont.Checkbox]: 'checked',
  [Cont.Radio]: 'radioSelect',
};

/** The server's consents of a step: tick boxes and questions. It leaves out any other kind. */
export const DynamicTnc = ({consentDatas, answers, onChange, textOf}: Props) =>
  consentDatas.length > 0 && (
    <Column gap={4}>
      {consentDatas.map(record => {
        const {consentId, consentText, buttonType, isMandatory} = record;
        const map = mapOf[buttonType];
        if (!map) return null;
        return (
          <ConsentRow
            key={consentId}
            label={consentText}
            text={
              <>
                {isMandatory === Cont.YES && <Star />}
                {textOf?.(record) ?? consentText}
              </>
            }
            isQuestion={map === 'radioSelect'}
            answer={answers[map][consentId]}
            onAnswer={answer => onChange({...answers, [map]: {...answers[map], [consentId]: answer}})}
          />
        );
      })}
    </Column>
  );
