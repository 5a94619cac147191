import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import type { FlightsHandle, FlightsProps, FlyerHandle, Look } from './contract';
import { Flyer } from './Flyer';

type Play = (look: Look, ...flight: Parameters<FlyerHandle['play']>) => void;

interface PlaceProps extends Pick<Required<FlightsProps>, 'draw'> {
  ref: Ref<{ play: Play; stop: () => void }>;
}

/** Drawn anew only when something else flies by. */
const Place = ({ ref, draw }: PlaceProps) => {
  const flyer = useRef<FlyerHandle>(null);
  const [shown, setShown] = useState<{ look: Look }>();
  useImperativeHandle(
    ref,
    () => ({
      play(look, flight, from) {
        setShown((last) => (last?.look === look ? last : { look }));
        flyer.current?.play(flight, from);
      },
      stop: () => flyer.current?.stop(),
    }),
    [],
  );
  return <Flyer ref={flyer}>{shown && draw(shown.look)}</Flyer>;
};

/** Each thing that flies is a view of its own. */
export const DrawnFlights = ({ ref, size, draw }: FlightsProps & Pick<PlaceProps, 'draw'>) => {
  const places = useRef<({ play: Play; stop: () => void } | null)[]>([]);
  useImperativeHandle(
    ref,
    (): FlightsHandle => ({
      play: (place, ...flight) => places.current[place]?.play(...flight),
      stop: (place) => places.current[place]?.stop(),
    }),
    [],
  );
  return Array.from({ length: size }, (_, i) => (
    <Place
      // biome-ignore lint/suspicious/noArrayIndexKey: the places never change
      key={i}
      ref={(place) => {
        places.current[i] = place;
      }}
      draw={draw}
    />
  ));
};
