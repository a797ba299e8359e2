import type { ReactNode } from 'react';

export interface ItemRendererProps {
  data: { name?: ReactNode; details?: ReactNode };
}

/** An item of a `Combobox`: a name and what there is to say about it. */
export function ItemRenderer({ data: { name, details } }: ItemRendererProps) {
  return (
    <div>
      <div className="name">{name}</div>
      {details}
    </div>
  );
}
