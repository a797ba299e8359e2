import { type FocusEvent, type KeyboardEvent, useEffect, useRef, useState } from 'react';
import type { GcFlyoutProps } from './GcFlyout.tsx';

/** Opens and closes a flyout: by pointer and focus, by clicks and keys, or from outside alone. */
export function useOpening(props: GcFlyoutProps) {
  const {
    type,
    show = true,
    toggleFlyout = false,
    delay = 0,
    disabled = false,
    onClick,
    onChange,
    onHover = true,
    onChildrenClick,
    onClose,
  } = props;
  const isGlobal = type === 'global';
  const isHoverable = Boolean(onHover && !onClick && !onChange);
  const [isOpen, setIsOpen] = useState(toggleFlyout);
  const [hasFocus, setHasFocus] = useState(false);
  const timers = useRef(new Set<number>());

  const [lastProps, setLastProps] = useState(props);
  if (props !== lastProps) {
    setLastProps(props);
    // A global flyout follows `toggleFlyout` whenever it is drawn, others only when the value changes.
    if ((isGlobal && show) || toggleFlyout !== (lastProps.toggleFlyout ?? false)) setIsOpen(toggleFlyout);
  }

  useEffect(() => {
    const pending = timers.current;
    return () => pending.forEach(clearTimeout);
  }, []);

  const toggle = (wait = 0) => {
    if (isHoverable && hasFocus) {
      setIsOpen(false);
      setHasFocus(false);
      return;
    }
    const timer = window.setTimeout(() => {
      timers.current.delete(timer);
      setIsOpen((isOpenNow) => !isOpenNow);
      onChildrenClick?.();
    }, wait);
    timers.current.add(timer);
  };

  const isActive = isOpen || (isHoverable && hasFocus);
  return {
    isActive,
    isHoverable,
    hasFocus,
    close: () => {
      setIsOpen(false);
      if (typeof onClick === 'function') onClick();
      onClose?.();
    },
    wrapperProps: {
      onClick: () => {
        const isKeptOpen = type === 'area' && isOpen && !disabled;
        if (onClick && !isGlobal && !isKeptOpen) toggle();
      },
      onKeyDown: (event: KeyboardEvent) => {
        if (!onClick || (event.key !== 'Enter' && event.key !== ' ') || isControl(event.target)) return;
        event.preventDefault();
        toggle();
      },
      onMouseEnter: () => {
        if (isHoverable) toggle();
      },
      onMouseLeave: () => {
        // It may have closed already, with the focus: a toggle would open it again behind the pointer.
        if (isHoverable && (isActive || timers.current.size > 0)) toggle(delay);
      },
      onFocus: ({ currentTarget, relatedTarget }: FocusEvent) => {
        if (type === 'warning' || currentTarget.contains(relatedTarget)) return;
        if (isHoverable) toggle();
        setHasFocus(true);
      },
      onBlur: ({ currentTarget, relatedTarget }: FocusEvent) => {
        if (currentTarget.contains(relatedTarget)) return;
        const isPointerOnMenu = currentTarget.querySelector('.gc-flyout-action-list:hover') !== null;
        if (isPointerOnMenu && !disabled) return;
        setHasFocus(false);
        if (!isGlobal && !onChange && (type !== 'area' || disabled)) setIsOpen(false);
      },
    },
  };
}

/** Links, buttons and fields inside a flyout keep what their keys do. */
const isControl = (target: EventTarget) =>
  target instanceof Element && target.matches('a, button, input, select, textarea');
