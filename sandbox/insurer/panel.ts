import { html } from 'hono/html';
import { type Customer, policyHolders, samplePassword } from './data/customers';

/** Whom to sign in or to register as. */
export const panel = (customers: Customer[]) => html`
  <h2>Sample customers</h2>
  <p>The first password of everybody is <code>${samplePassword}</code>.</p>
  <div class="scroll" id="customers" data-live>
    <table>
      <thead><tr><th>Sign in as</th><th>Name</th><th>What to see</th></tr></thead>
      <tbody>
        ${customers.map(
          (one) => html`<tr>
            <td>${one.logins.map((login) => html`<code>${login.id}</code> `)}</td>
            <td>${one.name}</td>
            <td>${'note' in one ? String(one.note) : 'registered just now'}</td>
          </tr>`,
        )}
      </tbody>
    </table>
  </div>
  <h2>Identity numbers to register with</h2>
  <div class="scroll">
    <table>
      <tbody>
        ${policyHolders.map(
          (one) =>
            html`<tr><td><code>${one.cnic.replace(/^(.{5})(.{7})/, '$1-$2-')}</code></td><td>${one.note}</td></tr>`,
        )}
      </tbody>
    </table>
  </div>`;
