import { type MouseEvent, useRef } from 'react';
import type { StrayClickShield as OnPhones } from './StrayClickShield';

/** A finger whose long press opened the content clicks whatever lies under it when it is lifted. */
export const StrayClickShield: typeof OnPhones = ({ children }) => {
  const wasTouched = useRef(false);
  const dropStrayClick = (event: MouseEvent) => {
    const isByPointer = event.detail > 0;
    if (isByPointer && !wasTouched.current) event.stopPropagation();
  };

  return (
    <div
      onPointerDownCapture={() => {
        wasTouched.current = true;
      }}
      onClickCapture={dropStrayClick}
      style={{ display: 'contents' }}
    >
      {children}
    </div>
  );
};
