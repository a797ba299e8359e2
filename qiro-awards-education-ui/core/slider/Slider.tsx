import {
  type KeyboardEvent,
  type PointerEvent,
  type ReactNode,
  type Ref,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { flushSync } from 'react-dom';
import './Slider.css';
import { keepHeight } from './keepHeight.ts';

type Step = 1 | -1;

export interface SliderHandle {
  /** Moves by one slide, where there is one. */
  move: (step: Step) => void;
}

export interface SliderProps<Item> {
  label: string;
  items: readonly Item[];
  children: (item: Item) => ReactNode;
  slidesOnView?: number;
  /** After the last slide comes the first. */
  wraps?: boolean;
  /** Is told which slide is the first on view. */
  onMove?: (first: number) => void;
  ref?: Ref<SliderHandle>;
}

const DURATION = 300;
/** Pixels after which a finger that goes sideways moves the slides. */
const SLACK = 8;

interface Drag {
  pointerId: number;
  startX: number;
  startTime: number;
  distance: number;
}

/** Shows a few of many items, and moves through them by finger, mouse, arrow keys, or its handle. */
export function Slider<Item>({
  label,
  items,
  children,
  slidesOnView = 1,
  wraps = false,
  onMove,
  ref,
}: SliderProps<Item>) {
  const track = useRef<HTMLDivElement>(null);
  const drag = useRef<Drag>(null);
  const isMoving = useRef(false);
  const [chosen, setChosen] = useState(0);
  // Where the next slide comes from: of two slides, the other one can come from either side.
  const [side, setSide] = useState<Step>(1);

  const count = items.length;
  const hasMore = count > slidesOnView;
  const last = count - (wraps ? 1 : slidesOnView);
  const first = Math.max(0, Math.min(chosen, last));
  const indexAt = (place: number) => (wraps ? (first + place + count) % count : first + place);
  const canMove = (step: Step) => hasMore && (wraps || (first + step >= 0 && first + step <= last));

  // Drawn are the slides on view, from place 0 on, and their neighbours out of view.
  const places = Array.from({ length: slidesOnView }, (_, place) => place);
  if (hasMore) places.push(...(side === 1 ? [slidesOnView, -1] : [-1, slidesOnView]));
  /** The place of each, by the index of its item. */
  const slides = new Map<number, number>();
  for (const place of places) {
    const index = indexAt(place);
    if (index >= 0 && index < count && !slides.has(index)) slides.set(index, place);
  }

  /** Lets the slides glide from where they are to the next ones, or back. */
  function glide(step: Step | 0) {
    const element = track.current;
    if (!element || isMoving.current) return;
    isMoving.current = true;
    const start = element.style.translate || '0';
    const end = `${(-step * element.clientWidth) / slidesOnView}px`;
    const isCalm = matchMedia('(prefers-reduced-motion: reduce)').matches;
    const motion = element.animate([{ translate: start }, { translate: end }], {
      duration: isCalm ? 0 : DURATION,
      easing: 'ease-out',
      fill: 'forwards',
    });
    element.style.translate = '';
    motion.onfinish = () => {
      isMoving.current = false;
      if (step !== 0) {
        const next = indexAt(step);
        flushSync(() => setChosen(next));
        onMove?.(next);
      }
      motion.cancel();
    };
  }

  function move(step: Step) {
    if (!canMove(step) || isMoving.current) return;
    flushSync(() => setSide(step));
    glide(step);
  }
  useImperativeHandle(ref, () => ({ move }));
  useLayoutEffect(() => (track.current ? keepHeight(track.current) : undefined), []);

  function onPointerDown({ isPrimary, button, pointerId, clientX, timeStamp }: PointerEvent) {
    if (!isPrimary || button !== 0 || !hasMore || isMoving.current) return;
    drag.current = { pointerId, startX: clientX, startTime: timeStamp, distance: 0 };
  }

  function onPointerMove({ clientX, currentTarget }: PointerEvent) {
    if (!drag.current || !track.current) return;
    const { pointerId, startX, distance } = drag.current;
    const next = clientX - startX;
    if (distance === 0) {
      if (Math.abs(next) < SLACK) return;
      currentTarget.setPointerCapture(pointerId);
    }
    // It is 0 only before the drag has begun.
    drag.current.distance = next || distance;
    const step = next < 0 ? 1 : -1;
    setSide(step);
    // Where nothing comes, the slides follow the finger only a little.
    track.current.style.translate = `${canMove(step) ? next : next / 4}px`;
  }

  function onPointerEnd({ type, timeStamp }: PointerEvent) {
    if (!drag.current || !track.current) return;
    const { distance, startTime } = drag.current;
    // A click may follow, and must still know of the drag.
    setTimeout(() => {
      drag.current = null;
    });
    if (distance === 0) return;
    const isFlick = Math.abs(distance) / (timeStamp - startTime) > 0.4;
    const isFar = Math.abs(distance) > track.current.clientWidth / slidesOnView / 3;
    const step = distance < 0 ? 1 : -1;
    glide(type === 'pointerup' && (isFlick || isFar) && canMove(step) ? step : 0);
  }

  function onKeyDown(event: KeyboardEvent<HTMLElement>) {
    const step = event.key === 'ArrowRight' ? 1 : event.key === 'ArrowLeft' ? -1 : 0;
    if (step === 0 || !canMove(step)) return;
    event.preventDefault();
    // What had the focus goes out of view.
    event.currentTarget.focus();
    move(step);
  }

  return (
    <section
      className="slider__base"
      aria-label={label}
      tabIndex={hasMore ? 0 : undefined}
      onPointerDown={onPointerDown}
      onPointerMove={onPointerMove}
      onPointerUp={onPointerEnd}
      onPointerCancel={onPointerEnd}
      onKeyDown={onKeyDown}
      onDragStart={(event) => event.preventDefault()}
      onClickCapture={(event) => {
        // The end of a drag is no tap on what lies under the finger.
        if (!drag.current?.distance) return;
        event.preventDefault();
        event.stopPropagation();
      }}
    >
      <div ref={track} className="slider__track">
        {[...slides].map(([index, place]) => (
          <div
            key={index}
            className="slider__slide"
            style={{ width: `${100 / slidesOnView}%`, translate: `${place * 100}%` }}
            inert={place < 0 || place >= slidesOnView}
          >
            {children(items[index] as Item)}
          </div>
        ))}
      </div>
    </section>
  );
}
