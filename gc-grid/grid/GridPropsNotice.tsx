const REQUIRED = [
  { name: 'records', type: 'array of objects', fits: Array.isArray },
  { name: 'columns', type: 'array of objects', fits: Array.isArray },
  { name: 'recordUniqueField', type: 'string', fits: isText },
  { name: 'uniqueGridClass', type: 'string', fits: isText },
] as const;

type Required = Readonly<Record<(typeof REQUIRED)[number]['name'], unknown>>;

function isText(value: unknown): value is string {
  return typeof value === 'string';
}

/** What a caller without types left out, or gave in another form. */
export const findWrongProps = (props: Required) => REQUIRED.filter(({ name, fits }) => !fits(props[name]));

/** Tells the developer of a page why its grid is not there. */
export function GridPropsNotice(props: Required) {
  return (
    <div className="gc-grid">
      <div>Grid will not render:</div>
      {findWrongProps(props).map(({ name, type }) => (
        <div key={name}>{`— no "${name}" prop provided or invalid type, ${type} expected`}</div>
      ))}
    </div>
  );
}
