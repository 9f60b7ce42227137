import { CommonActions, type ParamListBase } from '@react-navigation/native';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';

/**
 * How a form with several steps hands on what the customer has entered:
 *
 *   export const reportFaultFlow = {
 *     draft: 'faultReport',
 *     handedOn: ['category', 'journey'],
 *     review: Routes.REPORT_FAULT_REVIEW,
 *     editMode: 'edit',
 *   } as const satisfies FormFlow<ReportFaultParameters>;
 */
export interface FormFlow<Steps extends ParamListBase = ParamListBase> {
  /** The route parameter that holds the draft. */
  readonly draft: string;
  /** Other parameters that each step hands on as it got them. */
  readonly handedOn?: readonly string[];
  /** The step that shows all answers, and opens others to change them. */
  readonly review: keyof Steps & string;
  /** The parameter `mode` of a step that the review has opened. */
  readonly editMode: string;
  /**
   * Opens steps above the review to change them, so that every way back leads there and loses nothing. The steps
   * below it get what was changed.
   */
  readonly keepsReview?: boolean;
  /** Lets who goes back and forward again find the answers to later steps as they were. */
  readonly keepsLaterAnswers?: boolean;
}

type DraftOf<Parameters, Name extends string> =
  NonNullable<Parameters> extends {
    readonly [Key in Name]?: infer Draft;
  }
    ? Draft
    : undefined;

type Navigate = (step: string, parameters: object, options: { pop: boolean }) => void;

const isGiven = (value: unknown) =>
  Array.isArray(value) ? value.length > 0 : value !== undefined && value !== null;

/**
 * The draft of a form, which travels in the parameters of its steps:
 *
 *   const { draft, isEdit, goOn } = useFormDraft(props, reportFaultFlow);
 *   const [text, setText] = useState(draft.faultDescription);
 *   ... onNext={() => goOn(Routes.REPORT_FAULT_PHOTO, { faultDescription: text })}
 */
export const useFormDraft = <
  Steps extends ParamListBase,
  Name extends keyof Steps,
  const Flow extends FormFlow<Steps>,
>(
  { navigation, route }: NativeStackScreenProps<Steps, Name>,
  flow: Flow,
) => {
  type Draft = DraftOf<Steps[Name], Flow['draft']>;
  type Part = Partial<NonNullable<Draft>>;
  type Step = keyof Steps & string;

  const parameters: Readonly<Record<string, unknown>> = { ...route.params };
  const draft = parameters[flow.draft];
  const isEdit = parameters.mode === flow.editMode;

  const pickHandedOn = (values: object = {}) =>
    Object.entries(values).filter(([name]) => flow.handedOn?.includes(name));

  /**
   * Gives the draft to every open step. What is handed on beside it goes only to those that have some, and to the
   * question that it answers: a step from which the customer may go on without it must not bring it back.
   */
  const keep = (part?: Part, others?: object) => {
    for (const { key, name: step, params } of navigation.getState().routes) {
      const held = new Map(Object.entries(params ?? {}));
      const replaced = pickHandedOn(others).filter(
        ([name]) => step === route.name || isGiven(held.get(name)),
      );
      const changes = {
        [flow.draft]: { ...(draft as object | undefined), ...part },
        ...Object.fromEntries(replaced),
      };
      navigation.dispatch({ ...CommonActions.setParams(changes), source: key });
    }
  };

  const open = (step: Step, part?: Part, others?: object, pop = true) => {
    if (flow.keepsLaterAnswers) {
      keep(part);
    }
    const next = {
      ...Object.fromEntries(pickHandedOn(parameters)),
      [flow.draft]: { ...(draft as object | undefined), ...part },
      ...others,
    };
    const navigate = navigation.navigate as unknown as Navigate;
    // A step further down the stack is returned to, not opened a second time.
    navigate(step, next, { pop });
  };
  const editsAbove = flow.keepsReview ?? false;

  return {
    draft: draft as Draft,
    /** Whether the review has opened this step. */
    isEdit,
    /** Writes a part of the draft without going on. */
    keep,
    /** Writes the step's part of the draft, and goes on, or back to the review. */
    goOn: (next: Step, part?: Part, others?: object) => {
      if (isEdit && editsAbove) {
        keep(part, others);
      }
      open(isEdit ? flow.review : next, part, others);
    },
    /** The same for a step that depends on this one's answer: an edit asks it again, too. */
    goToFollowUp: (next: Step, part?: Part, others?: object) =>
      open(
        next,
        part,
        { ...(isEdit && { mode: flow.editMode }), ...others },
        !(isEdit && editsAbove),
      ),
    /** For the review: opens a step to change its answer. */
    edit: (step: Step) => open(step, undefined, { mode: flow.editMode }, !editsAbove),
  };
};
