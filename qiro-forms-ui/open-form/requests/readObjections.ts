import { isRecord } from '@zek/responsive-common-ui/host';
import { type Row, readCode } from '@zek/responsive-common-ui/resources';

/** An objection of the services to a form. */
export interface ServerFieldError {
  /** Section and field, such as "contactInfo.phone". */
  fieldName: string;
  /** A key of the validation texts, or a plain sentence. */
  message: string;
  /** What the text of the message has to fill in, as `labelParameter1` and `labelParameter2`. */
  attributes: Row;
}

/** What the services object to; an empty list accepts the form. An entry of an unknown shape objects, too. */
export function readObjections(reply: unknown): ServerFieldError[] {
  if (!Array.isArray(reply)) throw new TypeError('The reply is no list of objections');
  return reply.map((objection: unknown) => {
    const { fieldName, message, attributes }: Partial<ServerFieldError> = isRecord(objection)
      ? objection
      : { message: readCode(objection) };
    return {
      fieldName: readCode(fieldName),
      message: readCode(message) || 'validation.error',
      attributes: isRecord(attributes) ? attributes : {},
    };
  });
}
