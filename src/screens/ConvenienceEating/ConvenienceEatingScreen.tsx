import { useRef } from 'react';
import type { ConvenienceFood, ConvenienceUiResources } from '../../api/ConvenienceAPI';
import { EaterType } from '../../api/enums';
import { Translator } from '../../i18n/Translator';
import { useParameters } from '../../kit/navigation';
import { Picture } from '../../platform/pictures';
import { PhoneBar } from '../../play/show/live/PhoneBar';
import { deskFor } from '../../play/store/deskFor';
import { FoodMoverCmp } from '../../play/table/FoodMoverCmp';
import { TABLE, tableStyle } from '../../play/table/fivePlaces';
import { PackedFoods } from '../../play/table/PackedFoods';
import { PetSeat, type PetSeatHandle } from '../../play/table/PetSeat';
import { TableScene } from '../../play/table/TableScene';
import { ConvenienceResult } from './ConvenienceResult';
import { useStoreShow } from './useStoreShow';

declare module '../../kit/navigation' {
  interface RouteParameters {
    ConvenienceEating: ConvenienceEatingParameters;
  }
}

export interface ConvenienceEatingParameters {
  /** Five foods, or a big one. */
  convenienceFoods: readonly ConvenienceFood[];
  uiResources: ConvenienceUiResources;
}

/** What was bought in the store is eaten before the camera. */
export const ConvenienceEatingScreen = () => {
  const { convenienceFoods, uiResources } = useParameters('ConvenienceEating');
  const petSeat = useRef<PetSeatHandle>(null);
  const show = useStoreShow(convenienceFoods);
  const { table, phase } = show;

  return (
    <TableScene
      show={show}
      title={Translator.t('DefaultConvenienceTitle')}
      background={uiResources.eatingBackground}
      music="convenience_mukbang_5.mp3"
    >
      {table.pet && (
        <PetSeat ref={petSeat} pet={table.pet} chair={uiResources.petChair} tableTop={TABLE.top} />
      )}
      <Picture source={deskFor(table.foods, uiResources)} fit="contain" style={tableStyle} />
      <PackedFoods
        table={table}
        packages={convenienceFoods}
        isOpen={phase === 'play'}
        onPick={({ food }) => {
          if (food.eaterType === EaterType.Pet) petSeat.current?.bounce();
        }}
      />
      <PhoneBar
        isShown={phase === 'entrance' || phase === 'play'}
        onPhoto={() => table.character.showPossingFace()}
      />
      <FoodMoverCmp table={table} hand={table.hand} />
      <FoodMoverCmp table={table} hand={table.petHand} />
      {phase === 'result' && (
        <ConvenienceResult
          foods={convenienceFoods}
          uiResources={uiResources}
          viewers={show.viewers.count}
          amount={show.amount}
          hasRoulette={show.hasRoulette}
          roulette={show.roulette}
        />
      )}
    </TableScene>
  );
};
